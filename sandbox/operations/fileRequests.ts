/*
 * Issues certificates in two requests: the first hands out a payload ID, and the second submits a
 * form with that ID and gets back the certificate or a short message. The pending IDs sit in a set
 * kept per sandbox, which the opening request fills and both form handlers draw from. The form
 * handlers work in the same order: spend the ID, compare the body with a layout, look up the data,
 * then build the document. The layout check has to come before the body is taken apart, because
 * the destructuring relies on the nesting it confirms.
 */
import { randomUUID } from 'node:crypto';

import dayjs from 'dayjs';

import type { Employment } from '../members';
import { type Layout, matchesLayout } from '../layout';
import { badRequest, ok, type Operation } from '../operation';
import { perSandbox } from '../state';

import { certificate, findContract, formHeaders } from './certificates';

/** The app requests a new payload ID for each certificate. This set contains the IDs that have not been used yet. */
const sessions = perSandbox(() => new Set<string>());

const files = '/files/rest/forms/v1/';

const open: Operation = {
  name: 'obtainFileRequest',
  method: 'GET',
  path: `${files}obtainFileRequest/payload/`,
  token: 'none',
  headers: {},
  // The ID is not tied to a kind of certificate. Whichever form handler receives it first uses it
  // up.
  handle({ state, origin }) {
    const payloadId = randomUUID();
    sessions(state).add(payloadId);
    const submitFormLink = `${origin}${files}obtainFileRequest/payload/${payloadId}/submit`;
    return ok({ data: { payloadId, submitFormLink } });
  },
};

/** Certificates from up to this many years ago are in the response. Older ones are sent by e-mail. */
const YEARS_AT_HAND = 2;

/**
 * Only calendar years are compared, not full dates. In 2025, a certificate for 2023 gives 2 and is
 * returned at once, while one for 2022 gives 3 and is answered with "Successful" alone.
 */
const deliver = (year: number, base64: string) =>
  ok({ data: { message: dayjs().year() - year > YEARS_AT_HAND ? 'Successful' : base64 } });

const unknownSession = () => badRequest('the session is unknown or already used');
const wrongLayout = () => badRequest('the form has the wrong layout');

/**
 * Builds one type/value entry whose keys share a prefix: pair('ct', 'plan', anyText) becomes {
 * ct_type: 'plan', ct_value: /./ }.
 */
const pair = (prefix: string, type: Layout, value: Layout) => ({
  [`${prefix}_type`]: type,
  [`${prefix}_value`]: value,
});

/**
 * Needs at least one character, so an empty text does not match.
 */
const anyText = /./;
const person = [pair('pt', 'TIPO_IDENTIFICACION', /^[A-Z]{2}$/), pair('pt', 'NUMERO_IDENTIFICACION', anyText)];
const telecom = (address: RegExp) => [{ tc_system: 'CORREO_ELECTRONICO', tc_value: address }];

/**
 * The handler reads the identifier and contract entries by position, so their order here has to
 * match the order of its destructuring.
 */
const taxLayout: Layout = {
  ObtainFileRequest: [
    {
      reports: [{ Report: [pair('rp', 'CodReporte', 'RPT_BH_AUT'), pair('rp', 'TipoNovedad', 'TipoNovedad1')] }],
      patient: {
        identifier: person,
        contract: ['producto', 'plan', 'contrato', 'familia'].map((name) => pair('ct', name, anyText)),
        relatedPerson: [pair('rpp', '', ''), pair('rpp', '', '')],
        // Members without an e-mail address can also request this certificate.
        telecom: telecom(/^(\S+@\S+)?$/),
      },
      period: { pr_start: /^\d{4}-01-01$/, pr_end: /^\d{4}-12-31$/ },
      organizations: [{ Organization: [pair('og', '', '')] }],
    },
  ],
};

const tax: Operation = {
  name: 'descargarCertificadoTributario',
  method: 'POST',
  path: `${files}obtainFileRequest/payload/:payloadId/submit`,
  relayed: false,
  token: 'none',
  headers: formHeaders,
  handle({ params, body, state }) {
    // Set.delete returns true only if the ID was present, so one call both checks and spends it.
    // The ID stays spent when a later check fails, so another attempt needs a new one.
    if (!sessions(state).delete(params.payloadId!)) return unknownSession();
    if (!matchesLayout(body, taxLayout)) return wrongLayout();
    const [{ patient, period }] = body.ObtainFileRequest;
    const [type, number] = patient.identifier.map((entry: { pt_value: string }) => entry.pt_value);
    const [idProduct, idPlan, numContrato, famUsr] = patient.contract.map(
      (entry: { ct_value: string }) => entry.ct_value,
    );
    const found = findContract(state, { idProduct, idPlan, numContrato, famUsr }, type, number);
    // Contracts with plan 5 show how the app handles missing tax data.
    if (!found || idPlan === '5') return { status: 500, body: { error: { message: 'Con10 : sin datos' } } };
    const year = period.pr_start.slice(0, 4);
    const lines = [`Contrato ${numContrato}`, `Año ${year}`];
    return deliver(Number(year), certificate('Certificado tributario', found.person, lines));
  },
};

/**
 * Needs a title for each report code that the contributions layout lets through, because the
 * lookup in the handler assumes a result.
 */
const titles: Record<string, string> = { RPT_BH_APT: 'Certificado de aportes', RPT_BH_PYS: 'Paz y salvo' };

const textOrNull = (value: unknown) => value === null || typeof value === 'string';
const day = /^\d{4}-\d\d-\d\d$/;

const contributionsLayout: Layout = {
  ObtainFileRequest: [
    {
      reports: [{ Report: [pair('rp', 'CodReporte', /^RPT_BH_(APT|PYS)$/)] }],
      patient: [
        {
          identifier: person,
          relatedPerson: [
            pair('rpp', 'TIPO_IDENTIFICACION', textOrNull),
            pair('rpp', 'NUMERO_IDENTIFICACION', textOrNull),
          ],
          telecom: telecom(/^\S+@\S+$/),
        },
      ],
      period: [{ pr_start: day, pr_end: day }],
    },
  ],
};

const contributions: Operation = {
  name: 'generarCertificado',
  method: 'POST',
  path: `${files}obtainFileRequestv2/payload/:payloadId/submit`,
  relayed: false,
  token: 'none',
  headers: { Accept: 'application/json', 'Content-Type': 'application/json' },
  empty: { data: { message: 'Sin datos' } },
  handle({ params, body, state }) {
    if (!sessions(state).delete(params.payloadId!)) return unknownSession();
    if (!matchesLayout(body, contributionsLayout)) return wrongLayout();
    const [{ reports, patient, period }] = body.ObtainFileRequest;
    const [type, number] = patient[0].identifier.map((entry: { pt_value: string }) => entry.pt_value);
    // The second entry holds the number, as the layout prescribes. Null means that no particular
    // employer was asked for.
    const related = patient[0].relatedPerson[1].rpp_value;
    const { pr_start: start, pr_end: end } = period[0];
    const isPaidUp = reports[0].Report[0].rp_value === 'RPT_BH_PYS';
    // This also rejects null, so a paid-up request always names the member's own number. The
    // filter below then keeps only independent work where the employer number equals that number.
    if (isPaidUp && related !== number) return badRequest('a paid-up certificate has to be about the member');

    const member = state.findMember(type, number);
    // Keeps employment that overlaps the period, boundary days included. Without an end date, the
    // end of the period stands in: for 2024-01-01 to 2024-12-31, a job begun on 2023-05-01 and
    // still running counts, but one that ended on 2023-12-31 does not. The dates are compared as
    // text, which works only while the year comes first.
    const isCertified = ({ employer, start: first, end: last = end }: Employment) =>
      first <= end &&
      last >= start &&
      (related === null || related === employer.numIdentificacionEmpleador) &&
      (!isPaidUp || employer.tipoTrabajador === 'INDEPENDIENTE');
    // An unknown member and a member without matching employment both end up with an empty list
    // and get the same answer.
    const found = member?.employment.filter(isCertified) ?? [];
    if (found.length === 0) return ok({ data: { message: 'Sin datos' } });
    const lines = [`Desde ${start} hasta ${end}`, ...found.map(({ employer }) => employer.nombreEmpleador)];
    const title = titles[reports[0].Report[0].rp_value]!;
    // The last year of the period decides whether the certificate is returned directly.
    return deliver(Number(end.slice(0, 4)), certificate(title, member!.family[0]!, lines));
  },
};

export const fileRequests: Operation[] = [open, tax, contributions];
