import {StyleSheet, View} from 'react-native';
import {Row} from '@/shared/ui/layout';
import {useScaleFont} from '@/shared/ui/scaling';
import {Txt} from '@/shared/ui/Txt';
import {COLORS} from '@/trovik/core/look/colors';

/** The lines of an outcome. The first keeps its bullet even without a text. */
export function BulletLines({lines}: {lines: readonly string[]}) {
  const scaleFont = useScaleFont();
  return lines
    .filter((line, index) => index === 0 || line)
    .map(line => (
      <Row key={line} gap={12} align="flex-start">
        <View style={[styles.bullet, {marginTop: scaleFont(8)}]} />
        <Txt size={16} fill>
          {line}
        </Txt>
      </Row>
    ));
}

const styles = StyleSheet.create({
  bullet: {width: 6, height: 6, backgroundColor: COLORS.black},
});
