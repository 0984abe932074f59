// The ground of the battleground is fetched by whoever will need it: a realm at its start, a player in its queue.
let laid = false;
let loading: Promise<void> | undefined;

export const isFieldLaid = (): boolean => laid;

export function loadFieldGround(): Promise<void> {
  loading ??= import('./site').then(
    ({ layOutField }) => {
      layOutField();
      laid = true;
    },
    (error: unknown) => {
      loading = undefined;
      throw error;
    },
  );
  return loading;
}
