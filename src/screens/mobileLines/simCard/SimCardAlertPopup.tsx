import { Text } from '@/components/base/Text';
import { ButtonGradient } from '@/components/buttons/ButtonGradient';
import { Overlay } from '@/components/overlays/Overlay';
import { PopupCard } from '@/components/overlays/PopupCard';

export interface SimCardAlert {
  header: string;
  description: string;
  /** The label of its button. */
  btn1: string;
  /** What the button does once the pop-up is gone. Only a pop-up that leads on has a cross to decline by. */
  onProceed?: () => void;
}

export function SimCardAlertPopup({
  header,
  description,
  btn1,
  onProceed,
  onClose,
}: SimCardAlert & { onClose: () => void }) {
  const press = () => {
    onClose();
    onProceed?.();
  };
  return (
    <Overlay label={header}>
      <PopupCard
        title={header}
        onClose={onProceed && onClose}
        button={<ButtonGradient onPress={press}>{btn1}</ButtonGradient>}
      >
        <Text type={{ textSize: 'Description' }} style={{ lineHeight: 20, textAlign: 'center' }}>
          {description}
        </Text>
      </PopupCard>
    </Overlay>
  );
}
