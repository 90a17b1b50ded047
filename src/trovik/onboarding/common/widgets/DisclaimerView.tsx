import {StyleSheet} from 'react-native';
import {Banner} from '@/shared/ui/Banner';
import {Span} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';
import {Color} from './theme';

/** The message follows directly after `title`, so a title must end with a space. */
export const DisclaimerView = ({title, message}: {title: string; message: string}) => (
  <Banner mood="warning" size={12} icon={<Picture name="notice" size={20} />} style={styles.box}>
    <Span weight="bold">{title}</Span>
    {message}
  </Banner>
);

const styles = StyleSheet.create({box: {backgroundColor: Color.COLOR_FFFDF8}});
