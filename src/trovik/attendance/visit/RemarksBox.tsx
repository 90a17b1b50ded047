import {type RefObject, useState} from 'react';
import {StyleSheet, Text, View} from 'react-native';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {ProtectedField} from '../../core/widgets/ProtectedField';
import {CommonConst} from '../../texts/CommonConst';

const LIMIT = 200;

interface Props {
  /** Where the text is kept. A letter typed draws this box anew, not the screen. */
  remarks: RefObject<string>;
  subLabel?: string;
  placeholder?: string;
}

export function RemarksBox({remarks, subLabel, placeholder}: Props) {
  const [text, setText] = useState(remarks.current);
  const isFull = text.length === LIMIT;
  return (
    <View>
      <Text style={styles.label}>{CommonConst.REMARKES}</Text>
      {subLabel && <Text style={styles.subLabel}>{subLabel}</Text>}
      <View style={[styles.frame, isFull && styles.full]}>
        <ProtectedField
          label=""
          accessibilityLabel={CommonConst.REMARKES}
          placeholder={placeholder}
          multiline
          maxLength={LIMIT}
          value={text}
          onChangeText={typed => {
            remarks.current = typed;
            setText(typed);
          }}
          restingLine={null}
          activeUnderlineColor={COLORS.transparent}
          style={styles.field}
        />
      </View>
      <View style={styles.foot}>
        <Text style={styles.limit}>{isFull && CommonConst.WORD_LIMIT_REACHED}</Text>
        <Text style={[styles.count, isFull && styles.limit]}>
          {text.length}/{LIMIT}
        </Text>
      </View>
    </View>
  );
}

const small = {fontFamily: FONT_FAMILY.HeroNewRegular, fontSize: 12};

const styles = StyleSheet.create({
  label: {fontFamily: FONT_FAMILY.HeroNewSemiBold, fontSize: 16, color: COLORS.color_292C31},
  subLabel: {...small, color: COLORS.color_696B6F},
  frame: {
    marginTop: 8,
    borderWidth: 1,
    borderRadius: 10,
    borderColor: COLORS.color_C4C4C4,
    backgroundColor: COLORS.white,
    overflow: 'hidden',
  },
  full: {borderColor: COLORS.red},
  field: {minHeight: 116, fontSize: 14},
  foot: {flexDirection: 'row', justifyContent: 'space-between', marginTop: 4},
  count: {...small, color: COLORS.color_696B6F},
  limit: {...small, color: COLORS.red},
});
