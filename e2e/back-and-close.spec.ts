/*
 * Checks the back and close buttons by walking trees of screens. Each tree says how a screen is
 * opened from its parent, and `walk` visits it depth first, calling `open` whenever a press has
 * left the screen it needs. A walk starts at the home page and ends there, so the trees of one
 * area can follow each other in a single test.
 */
import type { Page } from '@playwright/test';

import { expect, test } from './fixtures';
import { button, expectRoute, openFromDrawer, openHome } from './steps';

/**
 * Text and patterns name a button to press. A function can do anything else with the page, even
 * just wait.
 */
type Control = string | RegExp | ((page: Page) => Promise<unknown>);

/**
 * A node of the tree. `route` has to equal the page title while the screen is open, because `open`
 * finds its place by it.
 */
interface Screen {
  route: string;
  openWith: Control | Control[];
  next: Screen[];
  /** The first screen of an area has no back or close button. The close buttons of its other screens return to it. */
  isStart?: boolean;
  /** The back button skips the list that opened the screen, and returns to the first screen of the area. */
  skipsList?: boolean;
}

async function press(page: Page, controls: Control | Control[]) {
  // Accepts one control or a list. The list is run strictly in order, since a later control may
  // only exist after an earlier one.
  for (const control of [controls].flat()) {
    if (typeof control === 'function') await control(page);
    else await button(page, control).first().click();
  }
}

/** Opens the last screen of a path, starting from whichever of its screens is open. */
async function open(page: Page, path: Screen[]) {
  // `Home` in front shifts the routes by one: `path[place]` is the screen that opens from
  // `routes[place]`. For a path of two screens with the first one open, `place` is 1, so only
  // `path[1]` is opened and `routes[2]` expected. If the last screen is open, `place` is 2 and the
  // loop does not run. A title outside the path gives -1, and the test fails on the missing
  // screen.
  const routes = ['Home', ...path.map(({ route }) => route)];
  for (let place = routes.indexOf(await page.title()); place < path.length; place++) {
    await press(page, path[place]!.openWith);
    await expectRoute(page, routes[place + 1]!);
  }
}

/** Tests the back button of each screen, then the screens that can be opened from it, and then its close button. */
async function walk(page: Page, screens: Screen[], before: Screen[] = []) {
  // At the top of a tree there is no screen before, so back leads home.
  const opener = before.at(-1)?.route ?? 'Home';
  // Close returns to the start screen among the ancestors, or to the home page if the tree has
  // none. A start screen is not its own ancestor, so for it this is `Home` too.
  const start = before.find(({ isStart }) => isStart)?.route ?? 'Home';
  for (const screen of screens) {
    const path = [...before, screen];
    if (!screen.isStart) {
      // Needed before each check, because the previous press has left the screen. Only the missing
      // part of the path is opened.
      await open(page, path);
      await button(page, 'Volver').click();
      await expectRoute(page, screen.skipsList ? start : opener);
    }
    await open(page, path);
    // The children come before the close button, as each of them leaves the page on the start
    // screen or at home, from where the next line reopens this one.
    await walk(page, screen.next, path);
    await open(page, path);
    // A start screen has no button for this, so the browser's own back takes its place.
    if (screen.isStart) await page.goBack();
    else await button(page, 'Cerrar').click();
    await expectRoute(page, start);
  }
}

const to = (route: string, openWith: Screen['openWith'], ...next: Screen[]): Screen => ({ route, openWith, next });
/**
 * Takes the same arguments as `to`. Inside `walk` the name `start` means a route instead.
 */
const start = (...screen: Parameters<typeof to>): Screen => ({ ...to(...screen), isStart: true });

const tab = (name: string) => (page: Page) => page.getByRole('tab', { name }).click();
const drawer = (entry: string) => (page: Page) => openFromDrawer(page, entry);
const radio = (name: string) => (page: Page) => page.getByRole('radio', { name, exact: true }).click();
/**
 * `check` leaves a ticked box ticked. A click would clear it if the selection were kept when
 * `walk` returns to the list and opens the card again.
 */
const tick = (page: Page) => page.getByRole('checkbox').first().check();
/**
 * `press` takes the first match, so this serves where the last one is wanted.
 */
const last = (name: string) => (page: Page) => button(page, name).last().click();

/**
 * Both editors open with a button of the same name: the first on the page is for the basic data,
 * the last for the contact data. The list is shared by two areas.
 */
const editors = [to('EditarBasicos', 'EDITAR'), to('EditarContacto', last('EDITAR'))];
/**
 * Kept apart from the tree so that `skipsList` can be added there, which `to` has no argument for.
 */
const affiliation = to(
  'ConsultaMiAfiliacion',
  /Santiago/,
  to('DatosBeneficiario', 'VER DATOS BENEFICIARIO', ...editors),
);

/** This department's only city has the same name and is selected automatically, so the name appears twice. */
const hasCity = (page: Page) => expect(page.getByText('BOGOTA D.C.')).toHaveCount(2);
/**
 * `hasCity` presses nothing. It holds the search back until the city has been filled in.
 */
const searchOffices = [/^Departamento/, radio('BOGOTA D.C.'), hasCity, 'BUSCAR'];
const searchDoctors = [radio('Servicio y especialidades'), /^Servicio/, radio('CONSULTA EXTERNA'), 'BUSCAR'];

/**
 * The keys end up in the test names. Screens listed side by side are walked one after the other,
 * each from where the one before has ended.
 */
const areas: Record<string, Screen[]> = {
  authorizations: [
    start(
      'InicioAutorizaciones',
      'Autorizaciones',
      to(
        'ListaBeneficiarios',
        'Solicitar Autorización',
        to('TipoSolicitud', /Santiago/, to('SolicitudAutorizacion', 'CONTINUAR')),
      ),
      to(
        'ListaBeneficiarios',
        'Consultar Autorización',
        to('ConsultaAutorizaciones', /Carolina/, to('DetalleAutorizacion', /MAMOGRAFIA/)),
      ),
      to(
        'ListaBeneficiarios',
        'Renovar Autorización',
        to('ConsultaRenovarAutorizaciones', /Carolina/, to('DetalleRenovarAutorizacion', /ORTOPEDIA/)),
      ),
    ),
  ],
  'certificates and the member card': [
    start(
      'InicioCertificados',
      'Certificados',
      to(
        'CertificadoAfiliacion',
        'Certificado de afiliación',
        to('ListaBeneficiariosAfiliacion', [radio('Un usuario específico del contrato'), 'CONTINUAR']),
      ),
      to('Aportespazysalvos', 'Certificado de aportes o paz y salvo'),
      to('Tributario', 'Certificado tributario'),
    ),
    to('AsociadosMiCarne', drawer('Mi carné'), to('MiCarne', [tick, 'VER CARNÉ'])),
  ],
  'the affiliation and my data': [
    start(
      'InicioMiAfiliacion',
      tab('Mi Afiliación'),
      to('ListaBeneficiariosMiAfiliacion', 'Consulta afiliación', { ...affiliation, skipsList: true }),
      to('MiCentroMedicoYOdontologico', 'Mi centro médico y odontológico'),
    ),
    start(
      'MisDatos',
      tab('Mis Datos'),
      ...editors,
      to('HistoricoDatos', 'VER HISTÓRICO'),
      to('EditarPassword', 'CAMBIAR'),
      to('EliminarCuenta', ['Eliminar cuenta', 'ELIMINAR']),
    ),
  ],
  'the care network': [
    start(
      'RedAtencion',
      'Red de atención',
      to('CentrosMedicos', 'Centro Médicos'),
      to(
        'Oficinas',
        'Oficinas',
        to('ListadoOficinas', searchOffices, to('DetalleOficina', 'VER DETALLE', to('Map', 'VER MAPA'))),
      ),
      to(
        'InicioDirectorio',
        'Directorio Médico',
        to(
          'ListadoPrestadoresServicios',
          searchDoctors,
          to('DetallePrestador', 'VER DETALLE', to('DetalleEspecialidad', 'MEDICINA GENERAL')),
        ),
      ),
    ),
  ],
  'orders and results': [
    to(
      'InicioConsultaOrdenesMedicas',
      drawer('Órdenes médicas'),
      to('AtencionBeneficiario', /Santiago/, to('DetalleAtencion', /^CONSULTAR/)),
    ),
    start(
      'InicioResultadosMedicos',
      'Resultados Médicos',
      to('ListaBeneficiariosResultadosMedicos', 'Laboratorios', to('Laboratorios', /Santiago/)),
    ),
  ],
  'the premium plan': [
    start(
      'PlanPremium',
      drawer('Plan premium'),
      to('ConocePlanPremium', /^Conoce/, to('ContactarAsesorPremium', 'CONTACTAR ASESOR')),
      to('MiPrimerPago', 'Pago contrato nuevo'),
      to('PagarFacturaP', 'Pagar factura', to('WebPagarFactura', 'PSE')),
    ),
  ],
  'help and settings': [
    start(
      'Ayuda',
      drawer('Ayuda'),
      to('PreguntasFrecuentes', 'Preguntas frecuentes'),
      to('VideoTutoriales', 'Videos tutoriales'),
      to('OnBoarding', 'Guía de uso'),
      to('Contactanos', 'Contáctanos'),
    ),
    start('Configuracion', drawer('Configuracion App'), to('InfoAPP', 'Información App')),
    start('InicioNormatividad', drawer('Normatividad')),
    to('DispositivosSeguros', drawer('Mis dispositivos seguros')),
    to('Citas', tab('Citas')),
  ],
};

test.beforeEach(({ page }) =>
  page.addInitScript(() => {
    // Answers the location question beforehand: the tree opens `Map` with a single press and has
    // no step for a permission dialog.
    window.standInAnswers = { location: 'denied' };
  }),
);

for (const [area, screens] of Object.entries(areas)) {
  test(`the back and close buttons of every screen work: ${area}`, async ({ page, call }) => {
    await openHome(page, call);
    await walk(page, screens);
  });
}
