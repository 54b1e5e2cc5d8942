/** Each job of one queue starts when the one before it has ended, well or badly. */
export function jobQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return function afterOthers<Result>(job: () => Promise<Result>) {
    const done = last.then(job, job);
    last = done;
    return done;
  };
}
