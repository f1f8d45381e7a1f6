/*
 * Shows the name and state of the selected contract and, if there are several, lets the member
 * switch between them. The contracts live in `ObserverContracts`; this component keeps a snapshot
 * that it takes again after loading and after each notification. The signed-in person is fetched
 * separately, because the state of a premium contract depends on that person's own entry. Until a
 * contract with a plan name is there, two grey or white bars hold the place.
 */
import { useState } from 'react';
import { Pressable, StyleSheet, useWindowDimensions, View } from 'react-native';

import { Icon, IconTypes, RegularIcons, Text } from '@/design-system';
import { signedInPerson } from '@/services/signedInPerson';
import type { Persona } from '@/services/types';

import { MenuContratos } from '../../message';
import { ObserverContracts } from '../../observers';
import { useOnMount, useSubscription } from '../../screen';
import { colores, estilosGenerales, useReturnFocus } from '../../ui';
import { contractName, contractState } from './contractTexts';

interface NombreContratoProps {
  /** The key for subscribing to `ObserverContracts`. Instances that are mounted together need different keys. */
  ruteName: string;
  /**
   * Chooses white for the name, state and chevron; otherwise they take two blues of the palette.
   */
  colorIsWhite?: boolean;
  /**
   * Puts "EPS" before a regime name and sets the words after the first in regular weight.
   */
  onSideBar?: boolean;
  /**
   * Only passed on to the list of contracts; the texts here don't use it.
   */
  textContractsBlue?: boolean;
}

/**
 * Serves as initial value and as state updater. It returns a new object each time, so setting it
 * renders again even if the observer changed its array in place.
 */
const readContracts = () => ({ contracts: ObserverContracts.contracts, selected: ObserverContracts.selectedContract });

export function NombreContrato({
  ruteName,
  colorIsWhite = true,
  onSideBar = false,
  textContractsBlue = false,
}: NombreContratoProps) {
  const [{ contracts, selected }, setContracts] = useState(readContracts);
  const [persona, setPersona] = useState<Persona>();
  const [showContractsList, setShowContractsList] = useState(false);
  const opener = useReturnFocus(showContractsList);
  const isNarrow = useWindowDimensions().width <= 360;

  // A notification means the selection or the list may have changed, so an open list is closed
  // before the new snapshot is shown.
  useSubscription(
    (listener) => ObserverContracts.subscribe(listener, ruteName),
    () => {
      setShowContractsList(false);
      setContracts(readContracts);
    },
  );

  useOnMount(async () => {
    // Loading is skipped if another instance or screen has already led to a selection. After
    // loading, the snapshot is taken by hand, as `getStateContracts` doesn't notify the observers.
    if (!ObserverContracts.selectedContract) {
      await ObserverContracts.getStateContracts();
      setContracts(readContracts);
    }
    // Arrives after the contract, so the state text is worked out again at this point.
    setPersona(await signedInPerson());
  });

  // The hooks must all stay above this return, or their number would change between renders once
  // the contract arrives.
  if (!selected?.namePlan) return <Placeholder color={colorIsWhite ? blanco.blanco50 : gris.grisClaro1} />;

  // "Plan Premium" gives "PLAN " and "Premium". " Régimen Subsidiado" starts with a space, so
  // `first` is empty, `start` stays empty and the whole name remains in `rest` without capitals.
  const [first = '', ...following] = contractName(selected, onSideBar).split(' ');
  const rest = following.join(' ');
  const start = first && `${first.toUpperCase()} `;
  const state = contractState(selected, persona);
  const nameColor = colorIsWhite ? WHITE : azulArvelia4;
  const nameStyle = [styles.name, isNarrow && styles.narrowName, { color: nameColor }];
  const content = (
    <>
      <View style={styles.texts}>
        <Text style={nameStyle}>
          {start}
          {onSideBar ? <Text style={[nameStyle, styles.regular]}>{rest}</Text> : rest}
        </Text>
        {state ? (
          <Text style={[styles.state, isNarrow && styles.narrowState, { color: colorIsWhite ? WHITE : azulArvelia1 }]}>
            {state}
          </Text>
        ) : null}
      </View>
      {contracts.length > 1 && (
        <View style={styles.chevron}>
          <Icon name={RegularIcons.ChevronDown} type={IconTypes.regular} width={14} height={14} fill={nameColor} />
        </View>
      )}
    </>
  );
  // With a single contract there is nothing to choose, so the same content is shown without a
  // button or chevron.
  if (contracts.length < 2) return <View style={styles.line}>{content}</View>;
  return (
    <>
      <Pressable
        ref={opener}
        role="button"
        aria-label={[`${start}${rest}`, state, 'Cambiar de contrato'].filter(Boolean).join('. ')}
        onPress={() => setShowContractsList(true)}
        style={({ pressed }) => [styles.line, pressed && styles.pressed]}
      >
        {content}
      </Pressable>
      {showContractsList && (
        <MenuContratos
          contratos={contracts}
          contratoSeleccionado={selected}
          nombreContrato={(_plan, contract) => contractName(contract, onSideBar)}
          getNameStateNumber={(contract) => contractState(contract, persona)}
          updateShow={() => setShowContractsList(false)}
          textContractsBlue={textContractsBlue}
        />
      )}
    </>
  );
}

const Placeholder = ({ color }: { color: string }) => (
  <View aria-hidden style={[styles.line, styles.placeholder]}>
    <View style={[styles.bar, { width: 155, backgroundColor: color }]} />
    <View style={[styles.bar, { width: 80, backgroundColor: color }]} />
  </View>
);

/**
 * These constants may stand below the component because it reads them while rendering, after the
 * module has been evaluated.
 */
const { blanco, gris } = colores;
const { azulArvelia1, azulArvelia4 } = colores.coloresPrimarios;
const WHITE = blanco.blanco100;

const styles = StyleSheet.create({
  line: { flexShrink: 1, flexDirection: 'row', alignItems: 'flex-start', minHeight: 44 },
  placeholder: { flexDirection: 'column', justifyContent: 'center', gap: 6 },
  bar: { height: 14, maxWidth: '100%', borderRadius: 3 },
  texts: { flexShrink: 1, alignSelf: 'center' },
  name: { fontFamily: 'Hind-Bold', fontSize: 16, lineHeight: 20 },
  narrowName: { fontSize: 14, lineHeight: 18 },
  regular: { ...estilosGenerales.robotoRegular, fontWeight: 'normal' },
  state: { ...estilosGenerales.robotoRegular, fontSize: 12, lineHeight: 16 },
  narrowState: { fontSize: 10, lineHeight: 14 },
  chevron: { marginLeft: 4, marginTop: 4 },
  pressed: { opacity: 0.2 },
});
