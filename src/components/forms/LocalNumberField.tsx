import { type ComponentProps, useState } from 'react';
import { CustomTextBox } from '@/components/forms/CustomTextBox';

const PREFIX = '+60 |  ';

/** The digits of what the box reports, or nothing when it holds more than a number. */
function digitsOf(text: string): string | undefined {
  // A number that was pasted over everything has no bar before it.
  const digits = text
    .slice(text.indexOf('|') + 1)
    .replace(/[\s()-]/g, '')
    // The prefix says the country code already, and stands for the leading 0 of a whole number.
    .replace(/^(\+60|6?0(?=1\d{8}))/, '');
  return /^\d*$/.test(digits) ? digits : undefined;
}

interface Props
  extends Omit<ComponentProps<typeof CustomTextBox>, 'textBoxValue' | 'onChangeText' | 'keyboardType' | 'maxLength'> {
  /** The number without its leading 0. */
  digits: string;
  onChangeDigits: (digits: string) => void;
  maxDigits?: number;
}

/** A mobile number behind its country code, which can't be deleted. The placeholder stands until it is first in use. */
export function LocalNumberField({ digits, onChangeDigits, maxDigits = 13, onFocus, ...box }: Props) {
  const [wasInUse, setWasInUse] = useState(false);
  return (
    <CustomTextBox
      {...box}
      keyboardType="phone-pad"
      textBoxValue={wasInUse || digits ? PREFIX + digits : ''}
      onChangeText={(text) => {
        const typed = digitsOf(text);
        if (typed !== undefined && typed !== digits && typed.length <= maxDigits) onChangeDigits(typed);
      }}
      onFocus={(event) => {
        setWasInUse(true);
        onFocus?.(event);
      }}
    />
  );
}
