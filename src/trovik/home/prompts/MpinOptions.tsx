import {Pressable, StyleSheet} from 'react-native';
import {Column} from '@/shared/ui/layout';
import {Sheet} from '@/shared/ui/Sheet';
import {Touch} from '@/shared/ui/Touch';
import {Heading, Txt} from '@/shared/ui/Txt';
import {GUTTER, RADIUS} from '@/shared/ui/tokens';
import {Picture} from '@/trovik/assets/pictures';
import {CREATE_OR_FORGOT_MPIN, openPortalPage} from '@/trovik/common/portalPage';
import {COLORS} from '@/trovik/core/look/colors';
import {dispatch, store, useAppState} from '@/trovik/core/state/store';
import {CommonConst as text} from '@/trovik/texts/CommonConst';

const options = [
  {page: 'forgetMpin', title: CREATE_OR_FORGOT_MPIN},
  {page: 'changeMpin', title: text.CHANGE_MPIN_LABEL},
] as const;

const close = () => dispatch.showMpinBottomSheet(false);

/** A sheet that leads to the mPIN pages of the retailer portal. */
export function MpinOptions() {
  if (!useAppState('fetchMpinBottomSheet')) return null;
  return (
    <Sheet bare label={text.MANAGE_MPIN} onGrip={close} onBack={close} onOutside={close}>
      {/* A press beside the options closes the sheet, like a press outside it. */}
      <Pressable accessible={false} focusable={false} onPress={close} style={styles.content}>
        <Heading size={18} align="center">
          {text.MANAGE_MPIN}
        </Heading>
        <Column gap={2} style={styles.options}>
          {options.map(({page, title}) => (
            <Touch
              key={page}
              onPress={() => {
                // After a second press the sheet is already closed.
                if (!store.getState().fetchMpinBottomSheet) return;
                openPortalPage(page, title);
                close();
              }}
              style={styles.option}
            >
              <Txt size={16} weight="bold" fill>
                {title}
              </Txt>
              <Picture name="arrowRight" />
            </Touch>
          ))}
        </Column>
      </Pressable>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  content: {gap: 12, paddingHorizontal: GUTTER, paddingBottom: GUTTER},
  options: {borderRadius: RADIUS.card, overflow: 'hidden'},
  option: {flexDirection: 'row', alignItems: 'center', padding: 16, backgroundColor: COLORS.color_F3F4F7},
});
