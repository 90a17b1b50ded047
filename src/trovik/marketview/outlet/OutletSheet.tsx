import {useState} from 'react';
import {Animated, ScrollView, StyleSheet, useWindowDimensions, View} from 'react-native';
import {CloseButton} from '@/shared/ui/CloseButton';
import {Divider} from '@/shared/ui/layout';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {GREATEST_WIDTH, RADIUS, SHADOW, TARGET} from '@/shared/ui/tokens';
import {COLORS} from '@/trovik/core/look/colors';
import {CommonConst} from '@/trovik/texts/CommonConst';
import {BottomSheetContent} from './BottomSheetContent';
import type {OutletEvents} from './OutletButtons';
import {MappedMark} from './OutletHead';
import type {OutletDetails} from './useOutletDetails';
import {STOPS, useSheetStops} from './useSheetStops';

interface Props {
  content: OutletDetails;
  events: OutletEvents;
  callSummaryAPI: (shown: OutletDetails, useCase: string) => void;
  onClose: () => void;
}

/** Not a modal: it is a part of the screen, and the rest of the screen can still be pressed. */
export function OutletSheet({content, events, callSummaryAPI, onClose}: Props) {
  const window = useWindowDimensions();
  const [room, setRoom] = useState(window.height);
  const {isHigh, toggle, offset, handlers} = useSheetStops(room, onClose);
  return (
    <View style={styles.room} onLayout={({nativeEvent}) => setRoom(nativeEvent.layout.height)}>
      <Animated.View style={[styles.sheet, {height: room * STOPS.high, transform: [{translateY: offset}]}]}>
        <View {...handlers}>
          <Touch aria-expanded={isHigh} onPress={toggle} style={styles.heading}>
            <Divider style={styles.line} />
            <Txt tone="muted">{CommonConst.LABEL_TITLE_SHOP_DETAILS}</Txt>
            <Divider style={styles.line} />
          </Touch>
          <MappedMark outlet={content.outlet} />
          <CloseButton onPress={onClose} />
        </View>
        {/* At the low stop a drag here moves the sheet. At the high stop it scrolls, and only the heading moves it. */}
        <View {...(!isHigh && handlers)} style={styles.body}>
          <ScrollView scrollEnabled={isHigh}>
            <BottomSheetContent
              content={content}
              events={events}
              callSummaryAPI={useCase => callSummaryAPI(content, useCase)}
            />
          </ScrollView>
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  room: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'flex-end',
    overflow: 'hidden',
    pointerEvents: 'box-none',
  },
  sheet: {
    width: '100%',
    maxWidth: GREATEST_WIDTH,
    overflow: 'hidden',
    borderTopLeftRadius: RADIUS.sheet,
    borderTopRightRadius: RADIUS.sheet,
    backgroundColor: COLORS.white,
    boxShadow: SHADOW,
  },
  heading: {flexDirection: 'row', alignItems: 'center', gap: 12, marginHorizontal: TARGET + 8},
  line: {flex: 1},
  body: {flex: 1},
});
