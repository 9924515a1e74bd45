import {useState} from 'react';

/** From the first time on that the value was true. What is shown then stays, to close in its own time. */
export function useHasBeen(value: boolean) {
  const [hasBeen, setHasBeen] = useState(value);
  if (value && !hasBeen) setHasBeen(true);
  return hasBeen;
}
