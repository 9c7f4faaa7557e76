// An app brings its own script engine, which has all that our code and the libraries use.
export {};
