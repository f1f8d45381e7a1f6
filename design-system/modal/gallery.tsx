/*
 * Shows four dialogs, centred and full screen, each with a short and a long text. Every example
 * has a button that opens its own dialog, and the parent state in `Dialog` is what each way of
 * closing resets. The long texts make the content scroll between header and buttons.
 */
import { useState } from 'react';

import { Button, ButtonVariants } from '../button';
import { Example, Section } from '../gallery/Section';
import { Icon, IconTypes, RegularIcons } from '../icons';
import { Input, InputVariants } from '../input';
import { Text } from '../text';
import { Modal, ModalActions, ModalContent, ModalHeader } from '.';

/**
 * The space at the end separates the copies when the text is repeated.
 */
const paragraph =
  'Tu solicitud quedó registrada. Te avisaremos por correo cuando haya una respuesta; también puedes consultarla aquí. ';

/**
 * `close` serves the close request, the header's icon and both action buttons, which would
 * otherwise report the indexes 0 and 1. Each way has to set the state to false, or the next press
 * on the opening button would not be a change and the dialog would stay hidden. The search input
 * is passed in both layouts, but the centred one has no subtitle, so the header leaves the input
 * out too.
 */
function Dialog({ name, fullScreen, long }: { name: string; fullScreen?: boolean; long?: boolean }) {
  const [isOpen, setIsOpen] = useState(false);
  const close = () => setIsOpen(false);
  return (
    <>
      <Button text={name} variant={ButtonVariants.outlined} onPress={() => setIsOpen(true)} />
      <Modal open={isOpen} fullScreen={fullScreen} onRequestClose={close}>
        <ModalHeader
          title={fullScreen ? 'Buscar un médico' : 'Solicitud enviada'}
          center={!fullScreen}
          icon={
            fullScreen ? null : <Icon type={IconTypes.regular} name={RegularIcons.Circlecheck} width={48} height={48} />
          }
          subtitle={fullScreen && <Text style={{ color: '#fff' }}>Escribe su nombre o su especialidad.</Text>}
          searchInput={<Input variant={InputVariants.outlined} inputStyle="dark" label="Nombre" />}
          onPressClose={close}
        />
        <ModalContent>
          <Text>{paragraph.repeat(long ? 20 : 1)}</Text>
        </ModalContent>
        <ModalActions
          actions={[{ text: 'Cancelar', variant: ButtonVariants.outlined }, { text: 'Aceptar' }]}
          onPressAction={close}
        />
      </Modal>
    </>
  );
}

/**
 * Each `Dialog` keeps its own state, so opening one leaves the others closed.
 */
export function ModalGallery() {
  return (
    <Section title="Modal">
      <Example name="centred">
        <Dialog name="Diálogo" />
      </Example>
      <Example name="centred, with a long text">
        <Dialog name="Diálogo largo" long />
      </Example>
      <Example name="full screen">
        <Dialog name="Pantalla completa" fullScreen />
      </Example>
      <Example name="full screen, with a long text">
        <Dialog name="Pantalla completa larga" fullScreen long />
      </Example>
    </Section>
  );
}
