import {useRef} from 'react';
import {StyleSheet, View} from 'react-native';
import {asText} from '@/shared/asSent';
import {useSingleRun} from '@/shared/hooks/useSingleRun';
import {scaled, useIsTextLarge} from '@/shared/ui/scaling';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {COLORS} from '@/trovik/core/look/colors';
import type {RoleIcon} from '@/trovik/core/state/areas/home';
import {dispatch} from '@/trovik/core/state/store';
import {dashboardImages} from './roleImages';
import {IN_HOST, tileActions} from './tileActions';
import type {Home} from './useDashboard';

const images: Record<string, {iconLink: PictureName; iconHoverLink: PictureName} | undefined> =
  dashboardImages;

/** The user's features, four in a row. */
export const Features = ({featureRoleIcons, home}: {featureRoleIcons: RoleIcon[]; home: Home}) => (
  <View style={styles.grid}>
    {featureRoleIcons.map((icon, position) => (
      // biome-ignore lint/suspicious/noArrayIndexKey: the bank may list a feature twice
      <Tile key={position} icon={icon} home={home} />
    ))}
  </View>
);

/** Only the popups of the retailer onboarding can be read aloud. */
const setCategory = (iconId: string) => dispatch.getCategory(iconId === 'RET_OBA' ? 'RET' : 'PRM');

function Tile({icon: {iconId, title}, home}: {icon: RoleIcon; home: Home}) {
  const action = tileActions[iconId];
  const pictures = images[iconId];
  const hostOpenedAt = useRef(Number.NEGATIVE_INFINITY);
  const run = useSingleRun(async () => {
    // A double tap would open the host's page twice. A timer can't prevent it: it stops while that page is open.
    if (performance.now() - hostOpenedAt.current < 1000) return;
    if ((await action?.(home)) === IN_HOST) hostOpenedAt.current = performance.now();
  });
  const isTextLarge = useIsTextLarge();

  return (
    <Touch
      accessibilityLabel={title}
      onPressIn={() => setCategory(iconId)}
      onPress={() => {
        // Screen readers call only `onPress`, not `onPressIn`.
        setCategory(iconId);
        void run();
      }}
      style={[styles.tile, isTextLarge && styles.wide]}
    >
      {({pressed}) => {
        const highlighted = pressed && !!action;
        return (
          <>
            <View style={styles.picture}>
              {pictures && (
                <Picture name={pictures[highlighted ? 'iconHoverLink' : 'iconLink']} size={scaled(44)} />
              )}
            </View>
            <Txt size={10} color={highlighted ? COLORS.red : COLORS.black} align="center">
              {unbroken(title)}
            </Txt>
          </>
        );
      }}
    </Touch>
  );
}

/** Adds an invisible mark after each hyphen, so that no line breaks there, for example in "Top-up". */
const unbroken = (title: unknown) => asText(title).replaceAll('-', '-\u2060');

const styles = StyleSheet.create({
  grid: {flexDirection: 'row', flexWrap: 'wrap'},
  tile: {
    width: '25%',
    paddingHorizontal: 2,
    justifyContent: 'flex-start',
    gap: 4,
    paddingVertical: 8,
  },
  wide: {width: '33.3%'},
  picture: {height: scaled(44), alignSelf: 'center'},
});
