import { useEffect, useState } from 'react';

/** False for the first draw: what the user came for stands before what needs the whole log. */
export function useLater(): boolean {
  const [isLater, setIsLater] = useState(false);
  useEffect(() => {
    const timer = setTimeout(() => setIsLater(true), 30);
    return () => clearTimeout(timer);
  }, []);
  return isLater;
}
