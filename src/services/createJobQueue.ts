/** Runs jobs one at a time: each starts once the one before it has succeeded or failed. */
export function createJobQueue() {
  let last: Promise<unknown> = Promise.resolve();

  return function enqueue<Result>(job: () => Promise<Result>) {
    const done = last.then(job, job);
    last = done;
    return done;
  };
}
