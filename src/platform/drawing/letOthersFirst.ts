// Android's threads don't wait for each other.
export {};
