// A phone is its own frame.
export {};
