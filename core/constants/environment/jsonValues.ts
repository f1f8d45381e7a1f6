/** These values are JSON strings, like the insurer's parameters that can replace them. */
export const jsonValues = {
  MSG_FORTALEZA_CONTENT_BODY: JSON.stringify([
    'Ser diferente a tu documento de identidad',
    'Tener mínimo 10 caracteres (números, letras, y caracteres especiales).',
    'Incluir por lo menos uno de estos símbolos ! @ $ *',
    'Incluir por lo menos un número.',
    'Incluir por lo menos una mayúscula',
    'Incluir por lo menos una minúscula',
    'Si cambias tu contraseña, ésta debe ser distinta a las 3 registradas anteriormente.',
  ]),
  MSG_FORTALEZA_CONT_LABELS: JSON.stringify([
    'Minúsculas y Mayúsculas',
    'Número (0-9)',
    'Carácter especial (!@$*)',
    'Al menos 10 caracteres',
  ]),
  MSG_TITULOS_HISTORICO_DATOS: JSON.stringify([
    { nombreLLave: 'TIPDOC', valor: 'Tipo de documento' },
    { nombreLLave: 'NUMDOC', valor: 'Número de documento' },
    { nombreLLave: 'PRIMNOMBRE', valor: 'Primer nombre' },
    { nombreLLave: 'SEGNOMBRE', valor: 'Segundo nombre' },
    { nombreLLave: 'PRIMAPELLIDO', valor: 'Primer apellido' },
    { nombreLLave: 'SEGAPELLIDO', valor: 'Segundo apellido' },
    { nombreLLave: 'FENACIMIENTO', valor: 'Fecha de nacimiento' },
    { nombreLLave: 'GENERO', valor: 'Género' },
  ]),
  MSGS_CONTRATO_SUSPENDIDO_BODY: ` ${JSON.stringify({
    10: {
      18: 'INCONSISTENCIAS EN PAGOS DE COTIZACION OBLIGATORIA',
      19: 'INCONSISTENCIA EN PAGOS DE UPC ADICIONAL',
      20: 'PAGO INFERIOR AL SALARIO MINIMO VIGENTE',
      21: 'FALTAN ANEXOS DE AFILIACION',
      22: 'FALTA CERTIFICADO DE ESTUDIO',
      23: 'IDENTIFICACION ERRADA',
      24: 'SIN EMPLEADOR VIGENTE',
      25: 'AUDITORIA',
      26: 'NOTIFICACIÓN ENTE TERRITORIAL',
    },
  })}`,
};
