/*
 * Offers the language and the target gender as select fields, with options and placeholders from
 * the prerequisite data. Both go through OptionField, since SelectField knows only labels while
 * the caller keeps values.
 */
import { useStudioPrerequisite } from '../api/prerequisite';
import type { StudioOption } from '../draft/constants';
import { SelectField } from './SelectField';

interface OptionFieldProps {
  value: string | null;
  onChange: (value: string) => void;
  required?: boolean;
  errorMessage?: string | null;
  /**
   * Called after onChange and only for a pick that was found; closing the menu without a choice
   * does not call it.
   */
  onTouched?: () => void;
}

export function LanguageField(props: OptionFieldProps) {
  const { languageOptions, placeholders } = useStudioPrerequisite();
  return (
    <OptionField
      {...props}
      label="Story language"
      options={languageOptions}
      placeholder={placeholders.language}
    />
  );
}

export function TargetGenderField(props: OptionFieldProps) {
  const { targetGenderOptions, placeholders } = useStudioPrerequisite();
  return (
    <OptionField
      {...props}
      label="Target gender"
      options={targetGenderOptions}
      placeholder={placeholders.target_gender}
    />
  );
}

/** Translates between the labels that a menu shows and the values that the draft keeps. */
function OptionField({
  options,
  value,
  onChange,
  onTouched,
  ...field
}: OptionFieldProps & { label: string; options: readonly StudioOption[]; placeholder: string }) {
  // Labels must differ within one list: with two alike, the first one's value is reported. In the
  // other direction, a value that matches no option becomes null, so the placeholder shows
  // instead.
  const pick = (label: string) => {
    const picked = options.find((option) => option.label === label);
    if (!picked) return;
    onChange(picked.value);
    onTouched?.();
  };

  return (
    <SelectField
      {...field}
      options={options.map((option) => option.label)}
      value={options.find((option) => option.value === value)?.label ?? null}
      onSelect={pick}
    />
  );
}
