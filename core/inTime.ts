/** Fails with the given reason when the answer has not come after so many milliseconds. */
export const inTime = <Answer>(answer: Promise<Answer>, limit: number, reason: unknown): Promise<Answer> =>
  new Promise((resolve, reject) => {
    const timer = setTimeout(() => reject(reason), limit);
    answer.then(resolve, reject).finally(() => clearTimeout(timer));
  });
