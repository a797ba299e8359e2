/*
 * Moves the router to a path, replacing the current history entry when line.replacesSteps is true.
 */
import { useNavigate } from 'react-router';
import { line } from '#line';

/** Leads to another step. */
export function useGo(): (path: string) => void {
  const navigate = useNavigate();
  return (path) => {
    navigate(path, { replace: line.replacesSteps });
  };
}
