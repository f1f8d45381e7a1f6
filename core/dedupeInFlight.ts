/** Whoever asks for the work while it is under way gets the same answer. */
export function dedupeInFlight<Answer>(work: () => Promise<Answer>): () => Promise<Answer> {
  let underway: Promise<Answer> | undefined;
  return () => {
    underway ??= work().finally(() => {
      underway = undefined;
    });
    return underway;
  };
}
