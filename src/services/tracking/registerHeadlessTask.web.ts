// A browser runs nothing of a page that is closed.
export {};
