// Only browsers need a frame around the app.
export {};
