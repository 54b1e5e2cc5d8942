/** The mark in a box of 25 by 18: a V with two stripes trailing behind it, like a wing. */
export const brandMark = {
  width: 25,
  height: 18,
  letter: 'M9.1 .6h2.8q.5 0 .7.5l3.4 9.9q.5 1.3 1 0l3.4-9.9q.2-.5.7-.5h2.8q.8 0 .5.8l-5.4 15.4q-.2.6-.8.6h-3.4q-.6 0-.8-.6L8.6 1.4q-.3-.8.5-.8Z',
  stripes: [
    'M4.7 .6h1.2q.5 0 .7.5l3.5 10q.3.8-.5.8h-1.1q-.5 0-.7-.5L4.2 1.4q-.3-.8.5-.8Z',
    'M.9 .6h1.1q.5 0 .7.5l1.6 4.6q.3.8-.5.8H2.7q-.5 0-.7-.5L.4 1.4Q.1 .6.9 .6Z',
  ],
};
