// A bottom sheet that opens the next page by itself after a few seconds, unless the user presses a button before.

import {Column} from '@/shared/ui/layout';
import {Panel} from '@/shared/ui/Panel';
import {Heading, Txt} from '@/shared/ui/Txt';
import {Picture, type PictureName} from '@/trovik/assets/pictures';
import {frameLife} from '@/trovik/core/frameLife';
import {COLORS} from '@/trovik/core/look/colors';
import {closeSheet, showSheet} from '@/trovik/core/overlays/bottomSheet';
import {DualButtonWrapper} from '@/trovik/core/widgets/DualButtonWrapper';
import {CommonConst} from '@/trovik/texts/CommonConst';

interface Redirect {
  picture: PictureName;
  heading: string;
  lines: string[];
  /** The text of the button that opens the page at once. */
  label: string;
  go: () => void;
}

let pending: ReturnType<typeof setTimeout> | undefined;

/** Hides the sheet; the user stays where they are. */
export function cancelRedirect(): void {
  if (pending === undefined) return;
  clearTimeout(pending);
  pending = undefined;
  closeSheet();
}

/** There is only one sheet: it replaces a redirect that still waits. */
export function showRedirectSheet({picture, heading, lines, label, go}: Redirect): void {
  const goNow = () => {
    // A second press may come before the sheet has closed.
    if (pending === undefined) return;
    cancelRedirect();
    go();
  };
  showSheet(
    <Panel
      buttons={
        <DualButtonWrapper
          leftButton={{
            label: CommonConst.LABEL_BUTTON_CANCEL,
            onPress: cancelRedirect,
            kind: 'filled',
            color: COLORS.buttonBackground,
            textStyle: {color: COLORS.black},
          }}
          rightButton={{label, onPress: goNow, color: COLORS.black}}
        />
      }
    >
      <Column align="center">
        <Picture name={picture} size={60} />
        <Heading size={18} align="center">
          {heading}
        </Heading>
        {lines.map(line => (
          <Txt key={line} size={12} tone="muted" align="center">
            {line}
          </Txt>
        ))}
      </Column>
    </Panel>,
  );

  clearTimeout(pending);
  pending = setTimeout(goNow, CommonConst.FSE_REDIRECT_SECONDS * 1000);
  frameLife().addEventListener('abort', cancelRedirect);
}
