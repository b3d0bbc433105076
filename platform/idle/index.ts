// Phones have time for a list's next rows by themselves.
export {};
