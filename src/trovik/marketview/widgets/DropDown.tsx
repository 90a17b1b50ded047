import {useState} from 'react';
import {StyleSheet} from 'react-native';
import type {Option} from '@/shared/ui/OptionList';
import {OptionSheet} from '@/shared/ui/OptionSheet';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';

interface Props {
  /** Shown while nothing is chosen. It is also the name for screen readers and the title of the sheet. */
  placeholder: string;
  options: Option[];
  value?: string;
  onChange: (option: Option) => void;
}

/** A drop-down in a tool bar, where there is no room for a field. */
export function DropDown({placeholder, options, value, onChange}: Props) {
  const [isOpen, setOpen] = useState(false);
  const chosen = options.find(option => option.value === value);
  return (
    <>
      <Touch
        accessibilityLabel={chosen && `${placeholder}: ${chosen.label}`}
        onPress={() => setOpen(true)}
        style={styles.button}
      >
        <Txt
          size={12}
          weight="semiBold"
          tone={chosen ? 'text' : 'muted'}
          numberOfLines={2}
          style={styles.label}
        >
          {chosen?.label ?? placeholder}
        </Txt>
        <Picture name="downArrow" size={16} />
      </Touch>
      {isOpen && (
        <OptionSheet
          title={placeholder}
          options={options}
          selected={chosen && [chosen.value]}
          onSelect={option => {
            setOpen(false);
            onChange(option);
          }}
          onClose={() => setOpen(false)}
        />
      )}
    </>
  );
}

const styles = StyleSheet.create({
  button: {flexShrink: 1, flexDirection: 'row', alignItems: 'center', gap: 4, paddingHorizontal: 8},
  label: {flexShrink: 1},
});
