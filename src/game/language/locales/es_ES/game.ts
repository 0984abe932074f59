import type { LocaleTable } from '../../languages';
import { es } from '../es/game';

export const es_ES: LocaleTable = {
  ...es,
  'abilityUi.spellbook.hint': 'Arrastra una habilidad a tu barra de acción o pulsa su signo más.',
  'hudChrome.spellbook.addToBarAria': 'Añadir {name} a la barra de acción',
  'hudChrome.loot.takeLootButton': 'Recoger botín',
  'hudChrome.loot.takeLootTooltip': 'Recoge las monedas y todo lo que quepa en tus bolsas.',
  'hudChrome.hints.talk': 'Una marca dorada significa trabajo. Acércate y pulsa {interact}, o haz clic derecho.',
  'hudChrome.hints.target': 'Haz clic en un enemigo, o pulsa {target}, para seleccionarlo.',
  'hudChrome.hints.equip': 'Has encontrado algo que ponerte. Abre tus bolsas con {bags} y haz clic derecho en ello.',
  'hudChrome.hints.handIn': 'Tarea cumplida. Ve al signo de interrogación de tu mapa a por la recompensa.',
  'hudChrome.hints.map': 'Pulsa {map} para ver el mapa: muestra adónde llevan tus misiones.',
  'hud.progress.levelReached': 'Has alcanzado el nivel {level}.',
  'hud.zone.entered': 'Has entrado en {name}.',
  'hud.core.chatChannels.add': 'Añadir pestaña',
  'auth.look.earrings': 'Pendientes',
  'auth.look.earringMaterial': 'Metal de pendientes',
  'hud.options.filterProfanity': 'Filtrar palabrotas',
  'hud.options.keybindHelpMouseCamera':
    'Elige una tecla para cambiarla. Los botones central y laterales del ratón cuentan como teclas.',
  'hud.options.keybindCapture': 'Pulsa una tecla para {action}, o Esc para cancelar.',
  'questUi.dialog.greetingFallback': 'Buenos días.',
  'hudChrome.questShare.alreadyDone': 'Ya has completado esta misión.',
  'auth.enterWorld': 'Entrar en el mundo',
  'loading.assets': 'Desempaquetando piedra, corteza y cielo…',
  'loading.enteringWorld': 'Entrando en el mundo…',
  'mobilePreflight.iosShareStep': 'Toca Compartir y luego Añadir a pantalla de inicio.',
  'game.talents.phrase.stat.cost': 'coste',
};
