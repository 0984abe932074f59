import { ApiClient } from '../../session/api/apiClient';

/** The page's one client. It begins with the session that an earlier visit stored. */
export const api = new ApiClient();
