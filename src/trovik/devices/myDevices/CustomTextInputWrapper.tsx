// The search field of the list of devices. Its text is `searchValue` of the state.
import {Field} from '@/shared/ui/Field';
import {Link} from '@/shared/ui/Link';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import {dispatch, useAppState} from '@/trovik/core/state/store';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Props {
  onPress: () => void;
  /** Called when the user has deleted the text. */
  onEmptied: () => void;
}

export function CustomTextInputWrapper({onPress, onEmptied}: Props) {
  const value = useAppState('searchValue');
  return (
    <Field
      noPaste
      accessibilityLabel={CommonConst.MY_DEVICES_SEARCH_PLACEHOLDER}
      placeholder={CommonConst.MY_DEVICES_SEARCH_PLACEHOLDER}
      maxLength={16}
      // A placeholder can't wrap into a second line.
      maxFontSizeMultiplier={1.1}
      returnKeyType="search"
      look={{shape: 'outlined', line: COLORS.color_D3D3D3, size: 14}}
      value={value}
      onChangeText={text => {
        dispatch.setSearchValue(text);
        if (value && !text) onEmptied();
      }}
      onSubmitEditing={onPress}
      end={
        <Link
          accessibilityRole="button"
          title={CommonConst.SEARCH}
          size={12}
          icon={<Picture name="search" size={16} color={COLORS.color_blue} />}
          onPress={onPress}
        />
      }
    />
  );
}
