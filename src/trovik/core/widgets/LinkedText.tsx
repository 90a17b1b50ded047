import {type StyleProp, StyleSheet, Text, type TextStyle} from 'react-native';
import {openLink} from '../../../device/links';

/** A web address, without the full stop or bracket that ends its sentence. */
const ADDRESS = /((?:https?:\/\/|www\.)\S*[^\s.,;:!?)\]"'])/i;

/** A text whose web addresses can be tapped. */
export const LinkedText = ({children, style}: {children: string; style?: StyleProp<TextStyle>}) => (
  <Text style={style}>
    {children.split(ADDRESS).map((part, index) => {
      const isAddress = index % 2 === 1;
      if (!isAddress) return part;
      const url = /^www\./i.test(part) ? `https://${part}` : part;
      return (
        <Text
          // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text keep their order
          key={index}
          accessibilityRole="link"
          onPress={() => openLink(url)}
          style={styles.link}
        >
          {part}
        </Text>
      );
    })}
  </Text>
);

const styles = StyleSheet.create({link: {fontSize: 16, color: '#2980b9'}});
