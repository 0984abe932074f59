/** What was named behind the command, or all there is. A name that nothing has ends the program with a list. */
export function askedNames(kind: string, known: string[]): string[] {
  const asked = process.argv.slice(2);
  const unknown = asked.filter((name) => !known.includes(name));
  if (unknown.length > 0) {
    console.error(`No ${kind} is called ${unknown.join(' or ')}. There are: ${known.join(', ')}.`);
    process.exit(2);
  }
  return asked.length > 0 ? asked : known;
}
