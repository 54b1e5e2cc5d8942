export type ScrollMessage =
  | { event: 'scrolledToBottom'; scrolled: true }
  | { event: 'scroll'; position: number; documentHeight: number };

/** The text counts as scrolled to the bottom when less than this is left. */
const END_PX = 20;

/** A script that reports how far a document is scrolled. `post` is the code of the function it calls. */
export const scrollReporterScript = (post: string) => `(() => {
  const report = () => {
    const position = scrollY + innerHeight;
    const documentHeight = document.documentElement.scrollHeight;
    ${post}(JSON.stringify(
      documentHeight - position < ${END_PX}
        ? { event: 'scrolledToBottom', scrolled: true }
        : { event: 'scroll', position, documentHeight }
    ));
  };
  document.addEventListener('scroll', report);
  // Checked again after "load": a failed picture may have shrunk the page until it cannot be scrolled.
  for (const event of ['DOMContentLoaded', 'load']) {
    addEventListener(event, () => setTimeout(report, 500));
  }
})()`;
