import { useEffect, useRef, useState } from 'react';

/**
 * The text of a search field and the query that the search runs on. The field follows every key at once,
 * and the search only begins after that was drawn; of the texts typed within one frame only the last is searched.
 */
export function useSearchInput() {
  const [value, setValue] = useState('');
  const [query, setQuery] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onChange = (text: string) => {
    setValue(text);
    requestAnimationFrame(() => {
      clearTimeout(timer.current);
      timer.current = setTimeout(() => setQuery(text), 0);
    });
  };

  return { query, isPending: value !== query, input: { value, onChange, onReset: () => onChange('') } };
}
