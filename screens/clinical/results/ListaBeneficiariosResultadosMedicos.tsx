/*
 * Lets the member choose whose results to open when there are several persons. The caller passes
 * the persons and an `opcion`, which selects the title and hint and is also the name of the route
 * that a press opens. Nothing is loaded here.
 */
import { CardBeneficiario } from '@/app/cards';
import { InnerScreen } from '@/app/layout';
import type { ScreenProps } from '@/app/routes';
import { goBackOr, useMessage, useParameters } from '@/app/screen';
import { TITULO_RESULTADOS_COVID_19 } from '@/core/constants';
import { Text } from '@/design-system';
import type { NamedMember } from '@/services/familyGroup';

/**
 * The keys must match the values of `opcion`. The hints are names of parameters, which `parameter`
 * turns into text.
 */
const texts = {
  Laboratorios: { title: 'Laboratorio', hint: 'MSG_RESULT_MED_INFO' },
  ResultadosCovid19: { title: TITULO_RESULTADOS_COVID_19, hint: 'MSG_RESULT_MED_INFO_COVID' },
} as const;

const isHolder = ({ parentesco }: NamedMember) => parentesco === 'T';

export function ListaBeneficiariosResultadosMedicos({
  navigation,
  route,
}: ScreenProps<'ListaBeneficiariosResultadosMedicos'>) {
  const { listaBeneficiarios, opcion } = route.params;
  const parameter = useParameters();
  const { message, requireNetwork } = useMessage();

  const holder = listaBeneficiarios.find(isHolder);
  // Moves the holder to the front and keeps the order of the others. Comparing by reference is
  // enough, because `find` returns an object of this same list. Without a holder the list stays as
  // it came.
  const persons = holder ? [holder, ...listaBeneficiarios.filter((person) => person !== holder)] : listaBeneficiarios;

  return (
    <InnerScreen
      title={texts[opcion].title}
      onBack={() => goBackOr(navigation, 'InicioResultadosMedicos')}
      onClose={() => navigation.replace('InicioResultadosMedicos')}
      message={message}
    >
      <Text>{parameter(texts[opcion].hint)}</Text>
      {persons.map((beneficiario) => (
        <CardBeneficiario
          key={`${beneficiario.tipoDocumento} ${beneficiario.numDoc}`}
          beneficiario={beneficiario}
          formatearNombre
          onPress={async () => {
            // `push` keeps this list beneath, so going back from the results allows choosing
            // another person.
            if (await requireNetwork()) navigation.push(opcion as 'Laboratorios', { beneficiario });
          }}
        />
      ))}
    </InnerScreen>
  );
}
