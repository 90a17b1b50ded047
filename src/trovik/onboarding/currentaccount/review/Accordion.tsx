import {createContext, type ReactNode, use, useEffect, useEffectEvent, useRef, useState} from 'react';
import {LayoutAnimation, StyleSheet, View} from 'react-native';
import {Column, Divider} from '@/shared/ui/layout';
import {Reveal} from '@/shared/ui/Scroll';
import {Touch} from '@/shared/ui/Touch';
import {Txt} from '@/shared/ui/Txt';
import {Picture} from '@/trovik/assets/pictures';

const OpenSection = createContext<{open?: string; show?: (title: string) => void}>({});

/** Holds `Section`s. At first all are closed; from the first press on, exactly one is open. */
export function Accordion({children}: {children: ReactNode}) {
  const [open, setOpen] = useState<string>();
  function show(title: string) {
    LayoutAnimation.easeInEaseOut();
    setOpen(title);
  }
  return (
    <OpenSection value={{open, show}}>
      <View>{children}</View>
    </OpenSection>
  );
}

export function Section({title, children}: {title: string; children: ReactNode}) {
  const {open, show} = use(OpenSection);
  const isOpen = title === open;
  const header = useRef<View>(null);
  const reveal = useEffectEvent(use(Reveal));
  // If a long section above this one closes, this one moves up and may be out of sight.
  useEffect(() => {
    if (isOpen && header.current) reveal(header.current);
  }, [isOpen]);
  return (
    <>
      <View ref={header} collapsable={false}>
        <Touch aria-expanded={isOpen} onPress={() => show?.(title)} style={styles.header}>
          <Txt size={16} weight="semiBold" fill>
            {title}
          </Txt>
          <Picture name="downArrow" size={20} style={isOpen && styles.upwards} />
        </Touch>
      </View>
      {isOpen && (
        <Column gap={12} style={styles.body}>
          {children}
        </Column>
      )}
      <Divider />
    </>
  );
}

const styles = StyleSheet.create({
  header: {flexDirection: 'row', alignItems: 'center', gap: 8, paddingVertical: 12},
  upwards: {transform: [{rotate: '180deg'}]},
  body: {paddingBottom: 16},
});
