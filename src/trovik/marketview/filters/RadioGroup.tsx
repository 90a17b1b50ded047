import {StyleSheet} from 'react-native';
import {Choice} from '@/shared/ui/Choice';
import {Column, Row} from '@/shared/ui/layout';
import type {Option} from '@/shared/ui/OptionList';
import {Heading} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';
import type {Coded, RadiusChoice} from '../records';

export const toOptions = (entries: Coded[]): Option[] =>
  entries.map(({code, description}) => ({value: code, label: description}));

export const toRadiusOptions = (radii: RadiusChoice[]): Option<number>[] =>
  radii.map(([label, value]) => ({value, label}));

interface Props<Value> {
  title: string;
  options: Option<Value>[];
  value?: Value;
  onChange: (value: Value) => void;
}

/** Radio buttons under a title. Without options it renders nothing. */
export function RadioGroup<Value>({title, options, value, onChange}: Props<Value>) {
  if (options.length === 0) return null;
  return (
    <Column gap={0}>
      <Heading size={14}>{title}</Heading>
      <Row wrap gap={0}>
        {options.map((option, position) => (
          <Choice
            // biome-ignore lint/suspicious/noArrayIndexKey: two of the bank's choices may have the same text, or none
            key={position}
            kind="radio"
            label={option.label}
            checked={option.value === value}
            color={COLORS.color_027BFC}
            onPress={() => onChange(option.value)}
            style={styles.option}
          />
        ))}
      </Row>
    </Column>
  );
}

const styles = StyleSheet.create({option: {minWidth: '50%', maxWidth: '100%', paddingRight: 8}});
