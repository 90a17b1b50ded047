import {StyleSheet} from 'react-native';
import {COLORS} from '../../core/look/colors';

/** The look of the fields before the sign-in, and of several with one message under them. */
export const {fieldStyle, fieldsStyle} = StyleSheet.create({
  fieldsStyle: {gap: 12},
  fieldStyle: {width: '100%', backgroundColor: COLORS.white, fontSize: 16},
});
