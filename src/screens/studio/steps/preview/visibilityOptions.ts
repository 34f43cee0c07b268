/*
 * Offers the visibility choices of the studio prerequisites, or two built-in ones, `live` and
 * `private`, while that list is empty, so the caller gets at least one choice.
 */
import { useStudioPrerequisite } from '@/screens/studio/api/prerequisite';

export interface VisibilityOption {
  value: string;
  label: string;
  subtitle: string;
}

const FALLBACK_OPTIONS: readonly VisibilityOption[] = [
  { value: 'live', label: 'Public', subtitle: 'Anyone can discover & play' },
  { value: 'private', label: 'Private', subtitle: 'Only people with the link can chat' },
];

export function useVisibilityOptions(): readonly VisibilityOption[] {
  const { visibilityOptions } = useStudioPrerequisite();
  return visibilityOptions.length > 0 ? visibilityOptions : FALLBACK_OPTIONS;
}
