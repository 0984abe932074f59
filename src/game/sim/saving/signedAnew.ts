/** A save whose owner has taken another name: what he has made is still his own work. */
export function signedAnew(saved: object, before: string, after: string): object {
  const signature = (name: string) => `"signer":${JSON.stringify(name)}`;
  const signAnew = (field: string, value: unknown) => {
    if (field === 'signer' || field === 'craftedBy') return value === before ? after : value;
    // By it a build finds its gear again.
    return field === 'pin' && typeof value === 'string' ? value.replace(signature(before), signature(after)) : value;
  };
  return JSON.parse(JSON.stringify(saved), signAnew);
}
