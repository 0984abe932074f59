// Where a realm is found when no switch says otherwise; the dev server looks there too.
export const DEFAULT_REALM_PORT = 8787;
export const DEFAULT_DATA_FOLDER = '.realm';
