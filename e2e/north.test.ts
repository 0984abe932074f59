import { rideNorth } from './northRoad';
import { offlineVenue } from './venues';

rideNorth(offlineVenue);
