import {type ReactNode, useRef, useState} from 'react';
import {Animated, PanResponder, ScrollView, StyleSheet, Text, useWindowDimensions, View} from 'react-native';
import {ModalFrame} from '../../../shared/ui/ModalFrame';
import {Picture, type PictureName} from '../../assets/pictures';
import {COLORS} from '../../core/look/colors';
import {FONT_FAMILY} from '../../core/look/fonts';
import {CloseButton} from '../../core/widgets/CloseButton';

interface Props {
  /** The part of the window's height that it rises to; more if the texts need it. */
  height: number;
  picture: PictureName;
  title: string;
  text: string;
  /** The cross. */
  onClose: () => void;
  /** Dragged down, or left with the phone's back key. */
  onDrag: () => void;
  /** The buttons. */
  children: ReactNode;
}

/** A sheet at the foot of the screen that can be dragged down. */
export function Sheet({height, picture, title, text, onClose, onDrag, children}: Props) {
  const window = useWindowDimensions();
  const {offset, handlers} = useDrag(onDrag);
  return (
    <ModalFrame place="flex-end" onBack={onDrag}>
      <Animated.View
        style={[styles.sheet, {minHeight: window.height * height, transform: [{translateY: offset}]}]}
      >
        <View {...handlers} style={styles.grabArea}>
          <View style={styles.grabBar} />
        </View>
        <CloseButton onPress={onClose} />
        <ScrollView contentContainerStyle={styles.content}>
          <Picture name={picture} size={56} />
          <Text accessibilityRole="header" style={styles.title}>
            {title}
          </Text>
          <Text style={styles.text}>{text}</Text>
        </ScrollView>
        {children}
      </Animated.View>
    </ModalFrame>
  );
}

const FAR_ENOUGH = 80;

function useDrag(onDrag: () => void) {
  const offset = useRef(new Animated.Value(0)).current;
  const [{panHandlers: handlers}] = useState(() =>
    PanResponder.create({
      onStartShouldSetPanResponder: () => true,
      onPanResponderMove: (_, {dy}) => offset.setValue(Math.max(0, dy)),
      onPanResponderRelease: (_, {dy}) => {
        if (dy > FAR_ENOUGH) onDrag();
        else Animated.spring(offset, {toValue: 0, useNativeDriver: true}).start();
      },
    }),
  );
  return {offset, handlers};
}

const styles = StyleSheet.create({
  sheet: {
    maxHeight: '94%',
    paddingHorizontal: 16,
    paddingBottom: 12,
    borderTopLeftRadius: 16,
    borderTopRightRadius: 16,
    backgroundColor: COLORS.white,
  },
  grabArea: {alignItems: 'center', paddingTop: 12, paddingBottom: 28},
  grabBar: {width: 48, height: 5, borderRadius: 3, backgroundColor: COLORS.color_C4C4C4},
  content: {flexGrow: 1, alignItems: 'center', justifyContent: 'center', gap: 10, paddingBottom: 12},
  title: {
    fontFamily: FONT_FAMILY.HeroNewBold,
    fontSize: 20,
    textAlign: 'center',
    color: COLORS.color_292C31,
  },
  text: {
    fontFamily: FONT_FAMILY.HeroNewRegular,
    fontSize: 14,
    lineHeight: 20,
    textAlign: 'center',
    color: COLORS.color_656567,
  },
});
