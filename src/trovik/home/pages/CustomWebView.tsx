import {useState} from 'react';
import {ActivityIndicator, StyleSheet, useWindowDimensions, View} from 'react-native';
import {WebPage} from '@/device/WebPage';
import {Empty} from '@/shared/ui/Empty';
import {IconButton} from '@/shared/ui/Touch';
import {SHADOW, TARGET} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {ScreenProps} from '@/trovik/core/navigation/routeTypes';
import {MessageConst} from '@/trovik/texts/MessageConst';

/** Shows the page of a form link, without any data of the session. */
export function CustomWebView({route, navigation}: ScreenProps<'CustomWebView'>) {
  const {formlink} = route.params;
  // Other links could run a script, or show a file of the phone.
  const isWebAddress = /^https?:\/\//i.test(formlink);
  const [loading, setLoading] = useState(isWebAddress);
  const width = Math.min(useWindowDimensions().width, 480);
  const loaded = () => setLoading(false);
  return (
    <View style={styles.screen}>
      {isWebAddress ? (
        <WebPage uri={formlink} onLoadEnd={loaded} onError={loaded} />
      ) : (
        <Empty text={MessageConst.API_TECHNICAL_ERROR} />
      )}
      {loading && <ActivityIndicator size="large" color={COLORS.blue} style={styles.waiting} />}
      <IconButton
        label="Close"
        onPress={() => navigation.goBack()}
        style={[styles.close, {top: width * 0.11, left: width * 0.03}]}
      >
        <Picture name="close" size={width * 0.09} />
      </IconButton>
    </View>
  );
}

const styles = StyleSheet.create({
  screen: {flex: 1, backgroundColor: COLORS.white},
  waiting: {...StyleSheet.absoluteFill, pointerEvents: 'none'},
  close: {position: 'absolute', borderRadius: TARGET / 2, backgroundColor: COLORS.white, boxShadow: SHADOW},
});
