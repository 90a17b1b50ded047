import {useState} from 'react';
import {StyleSheet, View} from 'react-native';
import {Link} from '@/shared/ui/Link';
import {Txt} from '@/shared/ui/Txt';
import {OnboardingConst} from '@/trovik/texts/OnboardingConst';

/** A text that shows only its first lines. If it has more, a link shows the rest. */
export function FoldedText({text, lines}: {text: string; lines: number}) {
  const [isUnfolded, setUnfolded] = useState(false);
  const [shownHeight, setShownHeight] = useState(Number.POSITIVE_INFINITY);
  const [wholeHeight, setWholeHeight] = useState(0);
  const isCut = wholeHeight > shownHeight + 1;
  return (
    <View>
      {/* A cut text doesn't tell its whole height, so the whole text is also laid out, but not visible. */}
      <View aria-hidden pointerEvents="none" style={styles.unseen}>
        <Txt
          size={12}
          onLayout={({nativeEvent}) => setWholeHeight(nativeEvent.layout.height)}
          style={styles.whole}
        >
          {text}
        </Txt>
      </View>
      <Txt
        size={12}
        numberOfLines={isUnfolded ? undefined : lines}
        onLayout={({nativeEvent}) => {
          if (!isUnfolded) setShownHeight(nativeEvent.layout.height);
        }}
      >
        {text}
      </Txt>
      {isCut && (
        <Link
          title={isUnfolded ? OnboardingConst.READ_LESS : OnboardingConst.READ_MORE}
          size={12}
          align="flex-start"
          onPress={() => setUnfolded(!isUnfolded)}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  unseen: {height: 0, overflow: 'hidden'},
  whole: {position: 'absolute', left: 0, right: 0},
});
