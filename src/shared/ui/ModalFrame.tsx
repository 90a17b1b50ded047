import type {ReactNode} from 'react';
import {KeyboardAvoidingView, Modal, StyleSheet} from 'react-native';

interface Props {
  children: ReactNode;
  /** Where the box stands. */
  place?: 'center' | 'flex-end';
  /** What the hardware back key does; without it the window is left by its own controls only. */
  onBack?: () => void;
}

/** A window over everything: dims the screen, and slides its box in from the bottom. */
export const ModalFrame = ({children, place = 'center', onBack = () => {}}: Props) => (
  <Modal transparent animationType="slide" onRequestClose={onBack}>
    <KeyboardAvoidingView behavior="padding" style={[styles.frame, {justifyContent: place}]}>
      {children}
    </KeyboardAvoidingView>
  </Modal>
);

const styles = StyleSheet.create({frame: {flex: 1, backgroundColor: '#00000080'}});
