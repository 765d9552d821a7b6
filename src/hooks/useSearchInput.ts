import { useEffect, useRef, useState } from 'react';

/**
 * The text of a search field and the query that the search runs on. The field follows every key at once;
 * of the texts typed within one turn of the event loop only the last is searched.
 */
export function useSearchInput() {
  const [value, setValue] = useState('');
  const [query, setQuery] = useState('');
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined);

  useEffect(() => () => clearTimeout(timer.current), []);

  const onChange = (text: string) => {
    setValue(text);
    clearTimeout(timer.current);
    timer.current = setTimeout(() => setQuery(text), 0);
  };

  return { query, isPending: value !== query, input: { value, onChange, onReset: () => onChange('') } };
}
