package norvella.platform

import android.nfc.NfcAdapter
import expo.modules.kotlin.modules.Module
import expo.modules.kotlin.modules.ModuleDefinition

/** Tells whether the phone's card reader is switched on. */
class NfcSwitch : Module() {
  override fun definition() = ModuleDefinition {
    Name("NfcSwitch")

    AsyncFunction("isEnabled") {
      NfcAdapter.getDefaultAdapter(appContext.reactContext)?.isEnabled ?: false
    }
  }
}
