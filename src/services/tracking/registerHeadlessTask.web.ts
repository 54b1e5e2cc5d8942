// Browsers stop all code of a closed page, so there is no task to register.
export {};
